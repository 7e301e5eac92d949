out vec4 pixel;

void main()
{
    pixel = hidden;
}

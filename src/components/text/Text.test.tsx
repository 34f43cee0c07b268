/*
 * Renders `Text` and `AnimatedText` under a light theme and reads computed styles and text
 * content. Together the tests pin down that the defaults come from the theme, that a style of
 * one's own or an enclosing text keeps them away, and that records among the children vanish.
 */
import { render, screen } from '@testing-library/react';
import { lightColors } from '@/theme/colors';
import { ThemeContext } from '@/theme/ThemeProvider';
import { createTheme } from '@/theme/theme';
import { systemFontOf, typographyTokens } from '@/theme/typography';
import { AnimatedText } from './AnimatedText';
import { Text } from './Text';

const lookOf = (text: string) => getComputedStyle(screen.getByText(text));

test.each([
  ['Text', Text],
  ['AnimatedText', AnimatedText],
])('%s has the face and colour of the theme, and leaves them to its spans', (_, TextForm) => {
  const [plain, loud] = ['plain', 'loud'];
  render(
    <ThemeContext value={createTheme(lightColors, 'light')}>
      <TextForm>{plain}</TextForm>
      <TextForm style={{ color: 'red', fontFamily: 'Archivo-Bold' }}>
        {loud}
        <Text>span</Text>
      </TextForm>
    </ThemeContext>,
  );
  expect(lookOf(plain).color).toBe('rgb(33, 33, 33)');
  expect(lookOf(plain).fontFamily).toBe('BasierCircle-Regular');
  expect(lookOf(loud).fontFamily).toBe('Archivo-Bold');
  // jsdom does not inherit; it is enough that the span does not get the defaults.
  expect(lookOf('span').color).not.toBe(lookOf(plain).color);
  expect(lookOf('span').fontFamily).not.toBe(lookOf(plain).fontFamily);
});

test('a record among the texts is left out', () => {
  // The records stand alone, in an array beside a text, and in a nested span. Only they go: "one "
  // keeps its space, so the whole reads "one two".
  const { container } = render(
    <Text>
      {JSON.parse('{"a":1}')}
      {JSON.parse('["one ",{"a":1}]')}
      <Text>{JSON.parse('{"a":1}')}two</Text>
    </Text>,
  );
  expect(container.textContent).toBe('one two');
});

test("a style in the system's font does not get the app's face back", () => {
  // `Text` puts the caller's style after its own defaults, so the later font family wins.
  render(<Text style={systemFontOf(typographyTokens.para1)}>message</Text>);
  expect(lookOf('message').fontFamily).toContain('sans-serif');
});

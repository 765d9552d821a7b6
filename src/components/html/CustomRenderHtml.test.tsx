/*
 * Renders a paragraph with a bold part and a link, and finds it as one string because its spans
 * are nested in a single text element.
 */
import { render, screen } from '@testing-library/react-native';

import { AppData } from '@/hooks/testing/AppData';

import { CustomRenderHtml } from './CustomRenderHtml';

test('a paragraph is drawn from its first word to its last', () => {
  const html = '<p>Plain words, <b>heavy ones</b> and <a href="https://a.b">a link</a>.</p>';
  render(<CustomRenderHtml renderHtmlProps={{ source: { html } }} />, { wrapper: AppData });
  expect(screen.getByText('Plain words, heavy ones and a link.')).toBeOnTheScreen();
});

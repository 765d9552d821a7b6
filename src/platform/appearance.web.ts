export function setSystemScheme(isDark: boolean, background: string) {
  document.documentElement.style.colorScheme = isDark ? 'dark' : 'light';
  document.body.style.backgroundColor = background;
}

import type { ChartPageProps } from './ChartPage';

/** Without the rights of this origin, the outside script can't reach the session that is stored here. */
export function ChartPage({ html, title, isVisible }: ChartPageProps) {
  return (
    <iframe
      srcDoc={html}
      title={title}
      sandbox="allow-scripts allow-popups allow-popups-to-escape-sandbox"
      style={{ flex: 1, width: '100%', border: 0, visibility: isVisible ? 'visible' : 'hidden' }}
    />
  );
}

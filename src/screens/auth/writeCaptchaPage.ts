import { CAPTCHA } from '@/core/constants';

/** Stands before the page's token, so that nothing else that a script reports is taken for one. */
const PREFIX = 'captcha-token:';

/** The page on which the captcha's script draws its question. It tells the app the token of the answer. */
export const writeCaptchaPage = (isDark: boolean, background: string) => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
html, body { height: 100%; margin: 0; background: ${background}; }
body { display: grid; place-content: center; }
</style>
</head>
<body>
<div id="captcha"></div>
<script>
function tell(token) {
  (window.ReactNativeWebView || { postMessage: (text) => parent.postMessage(text, '*') })
    .postMessage(${toScript(PREFIX)} + token);
}
function draw() {
  grecaptcha.render('captcha', { sitekey: ${toScript(CAPTCHA.siteKey)}, theme: '${isDark ? 'dark' : 'light'}', size: 'normal', callback: tell });
}
</script>
<script src="${CAPTCHA.scriptUrl}?onload=draw&amp;render=explicit" onerror="tell('')" async defer></script>
</body>
</html>`;

/** The token in what the page says; empty when the script could not be loaded, nothing when it is something else. */
export const readCaptchaToken = (text: string) =>
  text.startsWith(PREFIX) ? text.slice(PREFIX.length) : undefined;

const toScript = (value: string) => JSON.stringify(value).replaceAll('<', '\\u003c');

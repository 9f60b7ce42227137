const SCRIPT = 'https://www.google.com/recaptcha/api.js?onload=showChallenge&render=explicit';

/** What the page tells the app. */
export type CaptchaMessage = { readonly token: string } | { readonly failure: string };

/** Safe inside a script element. */
const toScriptText = (text = '') => JSON.stringify(text).replaceAll('<', '\\u003c');

/** A page with nothing but the challenge. */
export const createCaptchaPage = (siteKey: string | undefined) => `<!DOCTYPE html>
<html lang="en">
  <head>
    <title>Captcha</title>
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <style>body { display: flex; justify-content: center; margin: 24px 0; }</style>
    <script>
      function tell(message) {
        var text = JSON.stringify(message);
        if (window.ReactNativeWebView) {
          window.ReactNativeWebView.postMessage(text);
        } else {
          window.parent.postMessage(text, '*');
        }
      }
      function fail(failure) {
        return function () { tell({ failure: failure }); };
      }
      function showChallenge() {
        grecaptcha.render('challenge', {
          sitekey: ${toScriptText(siteKey)},
          size: 'normal',
          callback: function (token) { tell({ token: token }); },
          'expired-callback': fail('expired'),
          'error-callback': fail('error')
        });
      }
    </script>
    <script src="${SCRIPT}" async defer onerror="fail('error')()"></script>
  </head>
  <body><div id="challenge"></div></body>
</html>`;

export const readCaptchaMessage = (text: string): CaptchaMessage | undefined => {
  try {
    const message = JSON.parse(text);
    const isKnown = typeof message?.token === 'string' || typeof message?.failure === 'string';
    return isKnown ? message : undefined;
  } catch {
    return undefined;
  }
};

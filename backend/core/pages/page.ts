import { inlinePicture, type Look } from '../pictures/pictures';

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** The letters of every page: those of the phone, or what comes nearest to them. */
export const FONT = '-apple-system, Roboto, Arial, sans-serif';

/** A page of the operator's own web sites, at a phone's width. With a look it begins with that picture. */
export const page = (title: string, body: string, look?: Look) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { margin: 0 auto; max-width: 390px; padding: 20px; font: 15px/1.5 ${FONT}; color: #292929; background: #f9f9f9 }
  h1 { margin: 20px 0 8px; font-size: 22px; line-height: 1.25 }
  p { margin: 8px 0 16px; color: #595959 }
  .picture { display: block; width: 100%; border-radius: 14px }
  button, .button { display: block; box-sizing: border-box; width: 100%; margin: 12px 0; padding: 14px 16px; border: 1px solid #e4e4e4;
    border-radius: 10px; background: #fff; font: inherit; text-align: left; color: inherit }
  button, summary { cursor: pointer }
  a.button, .main { font-weight: bold; text-align: center; text-decoration: none }
  .main { border: 0; background: linear-gradient(#ff6624, #e01f10); color: #fff }
  button:active, a:active { border-color: #ff6624; opacity: .7 }
  summary { font-weight: bold }
  summary::marker { color: #ff6624 }
  details p { margin-bottom: 0 }
  small, dt { display: block; font-size: 13px; color: #6b6b6b }
  dd { margin: 0 0 12px; font-weight: bold }
  label { display: block; margin: 16px 0 }
  input, select { display: block; box-sizing: border-box; width: 100%; padding: 10px; border: 1px solid #c4c4c4; border-radius: 8px; font: inherit }
</style>
${look ? inlinePicture(look) : ''}${body}
</html>`;

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A page of the operator's own web sites, at a phone's width. */
export const page = (title: string, body: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { margin: 0 auto; max-width: 390px; padding: 24px; font: 16px/1.5 system-ui, sans-serif; color: #292929; background: #f9f9f9 }
  h1 { font-size: 22px }
  button, .button { display: block; box-sizing: border-box; width: 100%; margin: 12px 0; padding: 14px 16px; border: 1px solid #e4e4e4;
    border-radius: 10px; background: #fff; font: inherit; text-align: left; color: inherit; cursor: pointer }
  button.main { border: 0; background: #ff6624; color: #fff; font-weight: bold; text-align: center }
  button:active { border-color: #ff6624; opacity: .7 }
  small { display: block; color: #6b6b6b }
  label { display: block; margin: 16px 0 }
  input, select { display: block; box-sizing: border-box; width: 100%; padding: 10px; border: 1px solid #c4c4c4; border-radius: 8px; font: inherit }
</style>
${body}
</html>`;

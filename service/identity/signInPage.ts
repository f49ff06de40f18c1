const escape = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Where a person says who they are. */
export const signInPage = (email = '', refusal = '') => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <link rel="icon" href="data:," />
    <title>Sign in</title>
    <style>
      body { max-width: 22rem; margin: 4rem auto; padding: 0 1rem; font: 1rem sans-serif; }
      input, button { width: 100%; margin: 0.5rem 0; padding: 0.75rem; font: inherit; box-sizing: border-box; }
    </style>
  </head>
  <body>
    <h1>Sign in</h1>
    <form method="post">
      <label>Work email <input name="email" type="email" value="${escape(email)}" required autofocus /></label>
      <p role="alert">${refusal}</p>
      <button>Sign in</button>
      <button name="cancel" value="yes" formnovalidate>Cancel</button>
    </form>
  </body>
</html>
`;

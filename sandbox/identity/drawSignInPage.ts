/*
 * Builds the complete HTML of the sign-in page as one string, with its styles inline and no
 * script. Accounts of the world become a list of buttons, above fields for an e-mail address and a
 * password. Everything sits in one form that posts to the given action, and the name of the
 * pressed button or switch tells the receiving route what was chosen. After a refused attempt the
 * same function draws the page again, with the message and the typed address filled in.
 */
import { escapeHtml } from '../data/escapeHtml';
import { FILE_ORIGIN } from '../data/fileOrigin';
import type { Account, World } from '../data/world';
import { getPicture } from './getProfile';
import { signInStyle } from './signInStyle';

/**
 * The password is the shared one that the page shows as a hint, not what the user typed. The route
 * gives email and problem only when it draws the page again after a refusal.
 */
type Props = { world: World; action: string; password: string; email?: string; problem?: string };

/**
 * A press sends the form with this account's id. Because of formnovalidate it goes through
 * although the required e-mail and password fields are still empty.
 */
function drawPerson(world: World, account: Account): string {
  // Without FILE_ORIGIN the browser resolves the address against the host that served the page, as
  // the route's policy allows only pictures from there. An account without a picture gets its
  // initials instead.
  const picture = getPicture(world, account)?.replace(FILE_ORIGIN, '');
  // Ada Berg becomes AB. An empty name adds no letter.
  const initials = escapeHtml(`${account.firstName.slice(0, 1)}${account.lastName.slice(0, 1)}`);
  return `<li><button class="person" name="account" value="${escapeHtml(account.id)}" formnovalidate>
    ${picture ? `<img src="${escapeHtml(picture)}" alt="" width="44" height="44">` : `<span class="initials" aria-hidden="true">${initials}</span>`}
    <span class="who"><b>${escapeHtml(account.firstName)} ${escapeHtml(account.lastName)}</b><small>${escapeHtml(account.about)}</small></span>
    <svg aria-hidden="true" viewBox="0 0 24 24" width="20" height="20"><path d="m9 6 6 6-6 6"/></svg>
  </button></li>`;
}

/**
 * Title and text go into the markup unescaped, so pass only fixed texts. A browser does not send
 * an unchecked box at all, which is why the route asks only whether the field exists.
 */
const drawSwitch = (name: string, title: string, text: string) =>
  `<label class="switch"><span><b>${title}</b><small>${text}</small></span><input type="checkbox" role="switch" name="${name}"></label>`;

/** The sign-in page: one press for demo users, or e-mail address and password. */
export function drawSignInPage({ world, action, password, email = '', problem }: Props): string {
  // Accounts without an about text get no button, but they can still sign in by e-mail address,
  // since the route searches all accounts.
  const people = [...world.accounts.values()].filter((account) => account.about);
  // The unnamed default button must stay ahead of Cancel, otherwise Enter in a field would cancel
  // the sign-in. A problem changes three places together: the alert, the e-mail field that refers
  // to the alert by its id, and the password field, which takes the focus.
  return `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<meta name="color-scheme" content="light dark">
<link rel="icon" href="data:,">
<title>Sign in – Corvaline</title>
<style>${signInStyle}</style>
</head>
<body>
<form method="post" action="${escapeHtml(action)}">
  <!-- Enter in a field presses the first button of a form. -->
  <button class="default" tabindex="-1" aria-hidden="true">Sign in</button>
  <header><button class="cancel" name="cancel" value="1" formnovalidate>Cancel</button></header>
  <main>
    <svg class="mark" aria-hidden="true" viewBox="180 150 750 724" width="48"><path fill-rule="evenodd" d="M496 212c104 0 194 58 240 143 10 18 28 30 49 34l114 21c22 4 29 32 11 45L770 553c-14 10-22 25-25 42-21 125-130 217-249 217-43 0-84-10-120-28-10-5-22-6-33-2l-104 35c-24 8-46-15-38-38l34-99c4-11 3-23-2-33-23-42-37-90-37-135 0-165 135-300 300-300Zm70 168a44 44 0 1 0 0 88 44 44 0 0 0 0-88Z"/></svg>
    <h1>Sign in to Corvaline</h1>
    <p class="lead">Choose a person of the demo company.</p>
    <ul>${people.map((account) => drawPerson(world, account)).join('')}</ul>
    <p class="or"><span>or with an e-mail address</span></p>
    ${problem ? `<p class="problem" id="problem" role="alert">${escapeHtml(problem)}</p>` : ''}
    <label class="field">E-mail address
      <input type="email" name="email" value="${escapeHtml(email)}" autocomplete="username" autocapitalize="none" spellcheck="false" required${problem ? ' aria-invalid="true" aria-describedby="problem"' : ''}>
    </label>
    <label class="field">Password
      <input type="password" name="password" autocomplete="current-password" required${problem ? ' autofocus' : ''}>
    </label>
    <p class="hint">Everybody's password here is <code>${escapeHtml(password)}</code>.</p>
    <button class="primary">Sign in</button>
    <details>
      <summary>Try what can go wrong</summary>
      ${drawSwitch('mfa', 'Ask for a second factor', 'The next renewal of the session is refused once.')}
      ${drawSwitch('fail', 'Let the sign-in fail', 'The app is told that the service has a fault.')}
    </details>
  </main>
</form>
</body>
</html>`;
}

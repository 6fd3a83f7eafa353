/**
 * Holds the stylesheet of the sign-in page as a string, which drawSignInPage puts into a style
 * element, so the page needs no second request for it. Colours are custom properties on :root, and
 * the dark scheme only replaces their values. Class names are shared with the markup and must
 * change together with it. The .default button is clipped to one pixel, so it is out of sight but
 * still rendered. A switch is a restyled checkbox: its 27px knob sits 2px inside a 51px track and
 * moves by 20px, as 2 + 20 + 27 + 2 = 51.
 */
export const signInStyle = `
:root { --page: #fff; --card: #f1f2f3; --pressed: #e6e7ea; --line: #dbdce1; --text: #0d0e11; --soft: #545763;
  --accent: #006697; --on-accent: #fff; --bad: #ce2e2e; --bad-card: #ffe8ea }
@media (prefers-color-scheme: dark) { :root { --page: #000; --card: #1d1d1b; --pressed: #2a2a2b; --line: #464646;
  --text: #fff; --soft: #b8b8b5; --accent: #1fb6ff; --on-accent: #0d0e11; --bad: #ff8b8b; --bad-card: #381214 } }
* { box-sizing: border-box; margin: 0 }
body { background: var(--page); color: var(--text); font: 16px/1.4 system-ui, -apple-system, "Segoe UI", Roboto, sans-serif;
  -webkit-text-size-adjust: 100% }
form { max-width: 440px; min-height: 100dvh; margin: auto; padding: env(safe-area-inset-top) 20px calc(24px + env(safe-area-inset-bottom)) }
button, input { font: inherit; color: inherit }
button { border: 0; background: none; cursor: pointer; -webkit-tap-highlight-color: transparent }
:focus-visible { outline: 2px solid var(--accent); outline-offset: 2px }
.default { position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%) }
header { height: 52px; display: flex; align-items: center }
.cancel { min-height: 44px; margin-left: -12px; padding: 0 12px; color: var(--accent); border-radius: 8px }
.mark { display: block; margin: 8px 0 16px; fill: var(--accent) }
h1 { font-size: 26px; line-height: 1.2; letter-spacing: -.01em }
.lead { margin: 6px 0 18px; color: var(--soft) }
ul { list-style: none; padding: 0; border-radius: 14px; background: var(--card); overflow: hidden }
li + li { border-top: 1px solid var(--line) }
.person { display: flex; align-items: center; gap: 12px; width: 100%; min-height: 68px; padding: 10px 12px; text-align: left }
.person:active { background: var(--pressed) }
.person:focus-visible { outline-offset: -2px; border-radius: 14px }
@media (hover: hover) { .person:hover { background: var(--pressed) } }
.person img, .initials { flex: none; width: 44px; height: 44px; border-radius: 50% }
.initials { display: grid; place-items: center; background: var(--accent); color: var(--on-accent); font-weight: 600 }
.who { flex: 1 }
b { display: block; font-weight: 600 }
small { display: block; font-size: 14px; line-height: 1.35; color: var(--soft) }
.person svg { flex: none; fill: none; stroke: var(--soft); stroke-width: 2; stroke-linecap: round; stroke-linejoin: round }
.or { display: flex; align-items: center; gap: 12px; margin: 24px 0 16px; color: var(--soft); font-size: 14px }
.or::before, .or::after { content: ""; flex: 1; border-top: 1px solid var(--line) }
.problem { margin-bottom: 16px; padding: 10px 12px; border-radius: 10px; background: var(--bad-card); color: var(--bad) }
.field { display: block; margin-bottom: 14px; font-size: 14px; color: var(--soft) }
.field input { display: block; width: 100%; height: 48px; margin-top: 6px; padding: 0 14px; border: 1px solid var(--line);
  border-radius: 10px; background: var(--card); color: var(--text); font-size: 16px }
.field input[aria-invalid] { border-color: var(--bad) }
.hint { margin-bottom: 16px; font-size: 14px; color: var(--soft) }
code { color: var(--text); font-size: 14px; user-select: all }
.primary { width: 100%; height: 50px; border-radius: 12px; background: var(--accent); color: var(--on-accent); font-weight: 600 }
.primary:active { opacity: .8 }
details { margin-top: 20px; color: var(--soft) }
summary { min-height: 44px; display: flex; align-items: center; gap: 8px; cursor: pointer; font-size: 14px; border-radius: 8px }
summary::before { content: "›"; font-size: 20px; line-height: 1; transition: rotate .15s }
[open] summary::before { rotate: 90deg }
.switch { display: flex; align-items: center; gap: 12px; min-height: 56px; padding: 8px 0; color: var(--text); cursor: pointer }
.switch span { flex: 1 }
.switch b { font-weight: 500 }
.switch input { appearance: none; flex: none; width: 51px; height: 31px; border-radius: 16px; background: var(--line); position: relative;
  cursor: pointer; transition: background .15s }
.switch input::after { content: ""; position: absolute; inset: 2px auto auto 2px; width: 27px; height: 27px; border-radius: 50%;
  background: #fff; box-shadow: 0 1px 3px #0004; transition: translate .15s }
.switch input:checked { background: var(--accent) }
.switch input:checked::after { translate: 20px }
`;

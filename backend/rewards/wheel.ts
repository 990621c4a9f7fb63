import { wheelFiles } from '@/config/rewards/spinTheWheel';
import { FONT } from '../core/pages/page';

/** Around the wheel, clockwise from the top. */
export const prizes = ['RM 50 off', '20 GB', 'Free mesh', 'RM 20 off', 'TV pack', 'Free month'];

/** The app runs it only while its SHA-256 digest is `wheelScriptSha256` of settings/local.json. */
const script = `(function () {
  var prizes = ${JSON.stringify(prizes)};
  var one = function (selector) { return document.querySelector(selector); };
  var all = function (selector, change) { document.querySelectorAll(selector).forEach(change); };
  var open = function (id) { all('.modal', function (modal) { modal.classList.toggle('open', modal.id === id); }); };
  var won;

  function begin() { open(won ? 'spin-the-wheel-modal-2' : 'spin-the-wheel-modal'); }

  function answer(isRight) {
    one('#question-section').className = isRight ? 'right' : 'wrong';
    one('#spin-now').disabled = one('#next-to-spin').disabled = !isRight;
  }

  function spin() {
    var place = Math.floor(Math.random() * prizes.length);
    won = prizes[place];
    all('#spin-the-wheel-modal-3 button', function (button) { button.disabled = true; });
    all('.wheel-turn', function (wheel) { wheel.style.rotate = 4 - place / prizes.length + 'turn'; });
    all('.prize-won, #winner-prize', function (line) { line.textContent = won; });
    setTimeout(function () { open('spin-the-wheel-modal-4'); }, 3500);
  }

  one('#spin-the-wheel-button').onclick = begin;
  all('.close', function (mark) { mark.onclick = function () { open(); }; });
  one('#zelvo-register-form').onsubmit = function (event) {
    event.preventDefault();
    one('#winner-name').textContent = one('#fullname').value;
    open('spin-the-wheel-modal-3');
  };
  one('#orange-and-blue').onclick = function () { answer(true); };
  one('#red-and-yellow').onclick = function () { answer(false); };
  one('#next-to-spin').onclick = function () {
    one('#question-section').style.display = 'none';
    one('#spin-section').style.display = 'block';
  };
  one('#spin-now').onclick = one('#spin-now-mobile').onclick = spin;
  begin();
})();`;

// A phone zooms the page out and a browser's frame does not: all sizes follow the window.
const layout = `html { font: 4vmin/1.4 ${FONT} }
body { margin: 0; color: #fff; background: #081c48; text-align: center }
.bottom-right-btn { position: fixed; right: 1rem; bottom: 1rem; cursor: pointer }
.bottom-right-btn img { width: 6rem }
.modal { display: none; position: fixed; inset: 0; overflow: auto }
.modal.open { display: block }
.modal-content { display: flex; min-height: 100%; overflow: hidden; isolation: isolate; background-position: center; background-size: cover }
.left-section, .right-section { flex: 1; min-width: 0; padding: 1.25rem }
.right-section, #spin-now { display: none }
.close { display: block; font-size: 2rem; text-align: right; cursor: pointer }
.row { display: flex; gap: .6rem }
@media (orientation: landscape) {
  .right-section, #spin-now { display: block }
  #next-to-spin { display: none }
}`;

/**
 * Sizes are in rem and so depend on the root font that `layout` sets from the window: a shorter
 * side of 400 pixels makes 1rem 16 pixels. The faded look of a disabled button shows that the
 * question still waits for its right answer.
 */
const controls = `h2 { margin: .6rem 0; font-size: 1.35rem }
p { margin: .6rem 0 }
a { color: #ffe08a }
.btn, .answer-btn, form > input { box-sizing: border-box; width: 100%; margin: .3rem 0; padding: .75rem; border: 0; border-radius: .6rem; font: inherit }
.btn { display: flex; align-items: center; justify-content: center; color: #fff; background: #e8500f; font-weight: 700; text-decoration: none; cursor: pointer }
.btn:disabled { opacity: .45 }
.answer-btn { color: #143e8c; background: #fff; font-weight: 700; cursor: pointer }
.consent { display: flex; gap: .6rem; margin: .6rem 0; font-size: .85rem; text-align: left }
.consent input { flex: none; width: 1.3rem; height: 1.3rem; accent-color: #e8500f }`;

// The rays of a wheel go on to all edges of its dialog.
const campaign = `.title-image { width: 15rem }
.correct-icon { display: none; height: 1.2rem; margin-left: .5rem; vertical-align: middle }
.right .correct-icon { display: inline }
.wrong-answer-text { visibility: hidden; color: #ffe08a }
.wrong .wrong-answer-text { visibility: visible }
.wheel { position: relative; max-width: 22rem; margin: 1rem auto; aspect-ratio: 1; background-size: cover }
.wheel::before { position: absolute; inset: -100vmax; z-index: -1; background: inherit; content: '' }
.wheel img { position: absolute; inset: 0; width: 100% }
.wheel-turn { rotate: 0turn; transition: rotate 3s cubic-bezier(.2, .7, .2, 1) }
.prize-won { font-size: 2.6rem; font-weight: 800; color: #ffe08a }
.recommendation { font-size: .85rem; opacity: .8 }`;

/**
 * Taken by position: the configuration has to list layout, controls and campaign in this order, or
 * the styles are served under each other's paths.
 */
const [layoutPath, controlsPath, campaignPath] = wheelFiles.styleSheets;

/** What the page of the wheel loads, by path. */
export const wheelFeeds = {
  // The prizes are written into the script, so changing one changes the digest too. The wheel
  // makes four turns less the share of the prize: place 2 of 6 stops at 4 - 2/6, about 3.67 turns,
  // which brings that prize to the top. The last dialog opens after 3.5 seconds, because the turn
  // in the campaign styles takes 3; the two times belong together.
  [wheelFiles.script]: () => script,
  [wheelFiles.jQuery]: () => '// The script for development needs no library.',
  // Upright, the question comes first and a button leads on to the wheel; in landscape both halves
  // are visible and the spin button replaces that step.
  [layoutPath]: () => layout,
  [controlsPath]: () => controls,
  // The script sets the class 'right' or 'wrong' on the question, and these styles show the tick
  // or the hint for it. The rays reach far beyond the wheel and are cut off by `overflow: hidden`
  // of the dialog in `layout`, whose `isolation` also keeps them in front of its background.
  [campaignPath]: () => campaign,
};

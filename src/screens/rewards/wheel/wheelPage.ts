/*
 * Puts together the HTML of the wheel as one string, once, when the module loads. Small templates
 * build on each other: pictures form the wheel, the wheel goes into the dialog frame, and the
 * frame takes the content of each of the five dialogs. The page holds markup, style sheets and
 * jQuery only; `SpinTheWheel` hands the campaign's script to the web page separately. Names and
 * prizes are therefore empty elements here.
 */
import { Platform } from 'react-native';
import { URL } from '@/config/backEnd/url';
import { wheelFiles, wheelLinks, wheelPictures } from '@/config/rewards/spinTheWheel';

// The campaign's script and style sheets find their way by these ids and classes, also by the ids that come twice.

const home = (path: string) => URL.oldDrupalHostname + path;

/**
 * Taken from the configuration, so a picture name that is not listed there fails to compile.
 */
type PictureName = keyof typeof wheelPictures;

/**
 * Each picture names its own host as a key of `URL`, whereas `home` uses one fixed host.
 */
const addressOf = (name: PictureName) => URL[wheelPictures[name].host] + wheelPictures[name].path;
/**
 * `mark` is raw attribute text, a class or an id. The empty default of `alt` tells screen readers
 * to pass over a picture that is mere decoration.
 */
const picture = (name: PictureName, mark: string, alt = '') => `<img ${mark} src="${addressOf(name)}" alt="${alt}">`;

/**
 * Both scales begin below 1, so the page opens zoomed out; iOS may zoom from 0.5 to 0.6, other
 * platforms from 0.4 to 0.8.
 */
const scale = Platform.OS === 'ios' ? 'initial-scale=0.5, maximum-scale=0.6' : 'initial-scale=0.4, maximum-scale=0.8';

/**
 * This block stands in the page six times, once in each of the five dialogs and once more in the
 * spin section, so its parts carry classes and no ids.
 */
const wheel = `<div class="wheel" style="background-image: url('${addressOf('wheelBackground')}')">
  ${picture('shadow', 'class="wheel-shadow"')}
  ${picture('base', 'class="wheel-base"')}
  ${picture('turn', 'class="wheel-turn"')}
  ${picture('top', 'class="wheel-top"')}
</div>`;

/**
 * `content` goes in as raw HTML on the left, and the wheel and the close mark are the same in
 * every dialog.
 */
const dialog = (id: string, content: string) => `<div id="${id}" class="modal">
  <div class="modal-content" style="background-image: url('${addressOf('background')}')">
    <div class="left-section">${picture('title', 'class="title-image"', 'Grand Bonanza')}${content}</div>
    <div class="right-section"><span class="close">×</span>${wheel}</div>
  </div>
</div>`;

/**
 * The href must be joined exactly as `linkAt` in `SpinTheWheel` joins it, host plus path, because
 * the app recognises a link by comparing the full address.
 */
const links = Object.values(wheelLinks).map(
  ({ path, id, label }) => `<a id="${id}" class="btn" href="${home(path)}">${label}</a>`,
);

/**
 * The order of `wheelLinks` is the order on screen: the first two links fill the upper row, the
 * rest the lower one. Three dialogs use this block, so the ids of the links repeat.
 */
const signUps = `<div class="row">${links.slice(0, 2).join('')}</div>
<div class="row">${links.slice(2).join('')}</div>
<p class="recommendation">Not sure which to take? zelvo Home 100Mbps is our best seller.</p>`;

/**
 * `name` serves as id and as form name. There is no label element, so the placeholder is repeated
 * as `aria-label` to give the field a name that outlasts typing.
 */
const field = (name: string, placeholder: string, rules: string) =>
  `<input id="${name}" name="${name}" placeholder="${placeholder}" aria-label="${placeholder}" ${rules}>`;

/**
 * A text field with a numeric keypad keeps the value as typed, including the leading zero of
 * 0123456789. The pattern is not tested on an empty field, so a field that must be filled also
 * needs `required`.
 */
const digits = 'type="text" inputmode="numeric" pattern="[0-9]*"';

/**
 * The form has no action of its own, so taking up the submit is left to the script. `required` on
 * the checkbox holds back a normal submit until the terms are accepted.
 */
const registration = `<h2>Spin the wheel and win!</h2>
<p>Every spin wins a prize, and a place in the draw for the grand prize.</p>
<p>Please fill in your details.</p>
<form id="zelvo-register-form">
  ${field('fullname', 'Full Name (as per IC)', 'type="text" required')}
  ${field('nric', 'NRIC / Passport No. (e.g. 900101011234)', digits)}
  ${field('email', 'Email', 'type="email" required')}
  ${field('hpno', 'Phone No. (e.g. 0123456789)', `${digits} required`)}
  <label class="consent">
    <input id="agree" name="agree" type="checkbox" required>
    <span>I agree to the <a href="${home(wheelFiles.terms)}" target="_blank" rel="noopener">terms and conditions</a>
    of the campaign, and to marketing emails from zelvo.</span>
  </label>
  <button id="submit-btn" class="btn" type="submit">Next</button>
</form>`;

/**
 * Both spans are empty until a name and a prize are written into them by id.
 */
const alreadyWon = `<h2>Hi <span id="winner-name"></span>,</h2>
<p>You have already won <span id="winner-prize"></span>. Sign up to claim it.</p>
${signUps}`;

/**
 * Both forward buttons start disabled and the spin section starts hidden; nothing in this markup
 * changes that, so the script has to open each step.
 */
const questionAndSpin = `<div id="question-section">
  <h2>Answer a simple question and you are all set to Spin!</h2>
  <p>What are the colours of zelvo?</p>
  <button id="orange-and-blue" class="answer-btn">Orange and blue${picture('correct', 'class="correct-icon"')}</button>
  <button id="red-and-yellow" class="answer-btn">Red and yellow</button>
  <p class="wrong-answer-text">Oops, wrong answer. Try again!</p>
  <button id="spin-now" class="btn" disabled>Spin now</button>
  <button id="next-to-spin" class="btn" disabled>Next</button>
</div>
<div id="spin-section" style="display: none">
  ${wheel}
  <button id="spin-now-mobile" class="btn">Spin now</button>
</div>`;

/**
 * The prize goes into an empty paragraph found by its class, unlike the other two dialogs, which
 * use ids.
 */
const result = `<h2>Congratulations! You have won...</h2>
<p class="prize-won"></p>
<p class="grand-prize">You are also in the draw for the grand prize.</p>
<p>Sign up within 48 hours to claim your prize.</p>
${signUps}`;

/**
 * Its ids differ from those in `alreadyWon` because both dialogs are in the page at once, and a
 * lookup by id would find only the first.
 */
const alreadySpun = `<h2>Hi <span id="expired-winner-name"></span>,</h2>
<p>You have already had your spin. Your prize was <span id="expired-prize-won"></span>.</p>
${signUps}`;

/** The bare page of the wheel: a floating button and five dialogs. */
export const wheelPage = `<!doctype html>
<html lang="en">
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="${scale}">
  ${wheelFiles.styleSheets.map((path) => `<link rel="stylesheet" href="${home(path)}">`).join('\n')}
  <script src="${home(wheelFiles.jQuery)}"></script>
</head>
<body>
<div id="stw">
  <section class="spin-the-wheel-button">
    <div id="spin-the-wheel-button" class="bottom-right-btn">
      ${picture('button', 'id="sure-win-image"', 'Spin and win')}
    </div>
  </section>
  <section class="spin-the-wheel-popup-container">
    <div id="spin-the-wheel-popup" class="popup-text">
      ${dialog('spin-the-wheel-modal', registration)}
      ${dialog('spin-the-wheel-modal-2', alreadyWon)}
      ${dialog('spin-the-wheel-modal-3', questionAndSpin)}
      ${dialog('spin-the-wheel-modal-4', result)}
      ${dialog('spin-the-wheel-modal-5', alreadySpun)}
    </div>
  </section>
</div>
</body>
</html>`;

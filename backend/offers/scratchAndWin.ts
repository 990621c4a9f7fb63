/*
 * Makes a scratch card game out of a page and a browser script. The two meet in the data-prize
 * attribute: the page writes the prize there, and the script finds the button by it and reads the
 * prize back.
 */
import { page } from '../core/pages/page';

/** A page of the game. Its card stays locked until the script has run. */
export const scratchPage = (product: string, prize: string) =>
  page(
    'Scratch and win',
    `<style>
      body { text-align: center }
      button { height: 160px; border: 6px solid #fff; border-radius: 14px; box-shadow: 0 2px 10px #0003; font-size: 22px; font-weight: bold;
        text-align: center; color: #143e8c; background: repeating-linear-gradient(120deg, #c9d0da 0 14px, #dde2e9 14px 28px) }
      button.scratched { background: linear-gradient(#fff0bd, #eab040) }
      button:disabled { opacity: .5 }
    </style>
    <h1>Scratch and win with ${product}</h1>
    <p>Every card wins. What is under yours?</p>
    <button data-prize="${prize}" disabled>Scratch here</button>`,
    'orange-gift',
  );

/**
 * Ends at once on a page without a card. Otherwise it unlocks the button, and a click shows the
 * prize as plain text. Further clicks change nothing more.
 */
export const scratchScript = `(function () {
  var card = document.querySelector('[data-prize]');
  if (!card) return;
  card.disabled = false;
  card.onclick = function () {
    card.className = 'scratched';
    card.textContent = 'You have won ' + card.dataset.prize + '!';
  };
})();`;

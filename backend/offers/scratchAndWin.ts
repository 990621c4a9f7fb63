import { page } from '../core/pages/page';

/** A page of the game. Its card stays locked until the script has run. */
export const scratchPage = (product: string, prize: string) =>
  page(
    'Scratch and win',
    `<style>
      body { text-align: center }
      button.main { height: 200px; border-radius: 14px; font-size: 22px }
      button:disabled { background: #c4c4c4 }
    </style>
    <h1>Scratch and win with ${product}</h1>
    <p>Every card wins. What is under yours?</p>
    <button class="main" data-prize="${prize}" disabled>Scratch here</button>`,
  );

export const scratchScript = `(function () {
  var card = document.querySelector('[data-prize]');
  if (!card) return;
  card.disabled = false;
  card.onclick = function () {
    card.textContent = 'You have won ' + card.dataset.prize + '!';
  };
})();`;

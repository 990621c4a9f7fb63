/*
 * Serves a player page for any video id, without a film file. The id chooses just the poster; the
 * player, its style and its button are the same for all. Pressing the button toggles a class on
 * the body, and that class lets the animation of the poster run.
 */
import express from 'express';

import type { Look } from '../pictures/pictures';
import { page } from './page';

/**
 * An id that is not listed gets the television, so a new video works before it has a poster here.
 */
const posters = new Map<string, Look>([
  ['tip-account', 'peach-bill'],
  ['tip-speed', 'night-gauge'],
  ['tip-fixora', 'blue-accessPoint'],
  ['tip-promise', 'ice-home'],
  ['tip-connected', 'peach-friends'],
  ['semi-final', 'night-shuttle'],
  ['best-rallies', 'blue-shuttle'],
]);

/**
 * The button covers the whole window, so a tap anywhere starts or stops. The poster grows to 1.6
 * times its size in 12 seconds and shrinks back, over and over. Without the class the animation is
 * paused, not reset, and goes on from where it stood. Toggle returns true when it has added the
 * class, which is when the label has to say Stop.
 */
const player = `<style>
  body { max-width: none; padding: 0; overflow: hidden }
  .picture { height: 100vh; border-radius: 0; animation: film 12s infinite alternate paused }
  .playing .picture { animation-play-state: running }
  @keyframes film { to { transform: scale(1.6) } }
  button { position: fixed; inset: 0; margin: 0; border: 0; border-radius: 0; background: none }
  button::before, button::after { content: ''; position: absolute; left: 12px; bottom: 12px; width: 44px; height: 44px }
  button::before { border-radius: 50%; background: #fff; box-shadow: 0 2px 8px #0005 }
  button::after { background: #ff6624; clip-path: polygon(38% 28%, 74% 50%, 38% 72%) }
  .playing button::after { clip-path: inset(34%) }
</style>
<button aria-label="Play" onclick="this.ariaLabel = document.body.classList.toggle('playing') ? 'Stop' : 'Play'"></button>`;

/** Stands for the player page of the public video service: its film is a slow journey into its poster. */
export const video = express.Router().get('/:id', ({ params: { id } }, response) => {
  response.send(page('Video', player, posters.get(id) ?? 'blue-television'));
});

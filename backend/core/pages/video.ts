import express from 'express';

import { escapeHtml, page } from './page';

/** Stands for the player page of the public video service. */
export const video = express.Router().get('/:id', ({ params: { id } }, response) => {
  response.send(
    page(
      'Video',
      `<style>
        body { display: grid; place-items: center; height: 100vh; max-width: none; padding: 0; color: #fff; background: #222 }
        button { width: auto; padding: 12px 28px; color: #fff; background: #c00; border: 0 }
      </style>
      <button aria-label="Play" onclick="this.textContent = 'Playing ${escapeHtml(id).replace(/\W/g, '')}'">&#9654;</button>`,
    ),
  );
});

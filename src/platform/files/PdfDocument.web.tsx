/*
 * Downloads a PDF and draws its pages on canvases in a scrolling list. An effect opens the
 * document for each new address or cache choice and gets all page handles before the list fills
 * and success is reported, so one page that can't be had fails the whole document. Each page then
 * draws itself on its own canvas, and leaving cancels drawings and destroys the document.
 */
import type { PDFDocumentProxy, PDFPageProxy } from 'pdfjs-dist';
import { createElement, useEffect, useRef, useState } from 'react';
import { FlatList } from 'react-native';

import type { PdfDocumentProps } from '@/platform/files/PdfDocument';

/** The reader is large: it is loaded with the first document. */
async function openPdf(uri: string, cache?: boolean): Promise<PDFDocumentProxy> {
  const [{ getDocument }, worker] = await Promise.all([
    import('pdfjs-dist/legacy/build/pdf.mjs'),
    import('pdfjs-dist/legacy/build/pdf.worker.mjs'),
  ]);
  // With the worker's code at hand it needs no file of its own on the server.
  Object.assign(globalThis, { pdfjsWorker: worker });
  // The reader gets bytes instead of the address, so that the cache choice holds: "no-store" keeps
  // the answer out of the browser's HTTP cache.
  const answer = await fetch(uri, { cache: cache ? 'default' : 'no-store' });
  if (!answer.ok) throw new Error(`The document answered ${answer.status}`);
  return getDocument({ data: await answer.arrayBuffer(), verbosity: 0 }).promise;
}

function Page({ page }: { page: PDFPageProxy }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const { width, height } = page.getViewport({ scale: 1 });

  useEffect(() => {
    const element = canvas.current;
    if (!element) return;
    // A canvas 400 wide on a screen with pixel ratio 2 and a page 600 wide give 800 / 600, so the
    // bitmap is 800 pixels wide and stays sharp.
    const viewport = page.getViewport({ scale: (element.clientWidth * devicePixelRatio) / width });
    Object.assign(element, { width: viewport.width, height: viewport.height });
    const drawing = page.render({ canvas: element, viewport });
    // Cancelling rejects this promise, which would otherwise surface as an unhandled rejection.
    drawing.promise.catch(() => undefined);
    return () => drawing.cancel();
  }, [page, width]);

  const style = { display: 'block', width: '100%', aspectRatio: width / height, marginBottom: 8 };
  return createElement('canvas', { ref: canvas, style });
}

export function PdfDocument({ uri, cache, onLoaded, onFailed }: PdfDocumentProps) {
  const [pages, setPages] = useState<PDFPageProxy[]>([]);
  // Holds the callbacks of the latest render, so that new functions from the parent don't open the
  // document again.
  const tell = useRef({ onLoaded, onFailed });
  tell.current = { onLoaded, onFailed };

  useEffect(() => {
    let isLeft = false;
    const opened = openPdf(uri, cache);
    opened
      .then((pdf) => Promise.all(Array.from({ length: pdf.numPages }, (_, index) => pdf.getPage(index + 1))))
      .then(
        (all) => {
          if (isLeft) return;
          setPages(all);
          tell.current.onLoaded();
        },
        () => isLeft || tell.current.onFailed(),
      );
    return () => {
      isLeft = true;
      // Waits for the opening, so that a document still loading when the customer leaves is
      // destroyed too.
      void opened.then(
        (pdf) => pdf.loadingTask.destroy(),
        () => undefined,
      );
    };
  }, [uri, cache]);

  return (
    <FlatList
      data={pages}
      keyExtractor={({ pageNumber }) => String(pageNumber)}
      renderItem={({ item }) => <Page page={item} />}
      style={{ flex: 1 }}
    />
  );
}

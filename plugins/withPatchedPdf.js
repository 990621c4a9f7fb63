const { mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const { withDangerousMod } = require('expo/config-plugins');

/**
 * Whoever leaves a PDF while a page is drawn would stop Android: the package closes the document under the thread that
 * reads it (github.com/wonday/react-native-pdf/issues/1041). Now the closing waits for that thread.
 */
const drawingThread = `package com.github.barteksc.pdfviewer;

import java.util.concurrent.CountDownLatch;

/** Only this package can reach the thread that draws the pages. */
public final class DrawingThread {
    /** Drops what it has still to draw, and waits for the part of a page that it is drawing. */
    public static void finish(PDFView view) {
        RenderingHandler handler = view.renderingHandler;
        if (handler == null) return;
        handler.stop();
        handler.removeMessages(RenderingHandler.MSG_RENDER_TASK);
        CountDownLatch isIdle = new CountDownLatch(1);
        if (!handler.post(isIdle::countDown)) return;
        try {
            isIdle.await();
        } catch (InterruptedException e) {
            Thread.currentThread().interrupt();
        }
    }
}
`;
const recycle = `    @Override
    public void recycle() {
        com.github.barteksc.pdfviewer.DrawingThread.finish(this);
        super.recycle();
    }
`;

function patch(sources) {
  const pdfView = join(sources, 'org/wonday/pdf/PdfView.java');
  const source = readFileSync(pdfView, 'utf8');
  if (source.includes(recycle)) return;
  const place = '    private int getPdfPageCount(';
  if (!source.includes(place) || source.includes('void recycle()')) {
    throw new Error('react-native-pdf has changed: does it still need the patch in plugins/withPatchedPdf.js?');
  }
  const pdfViewer = join(sources, 'com/github/barteksc/pdfviewer');
  mkdirSync(pdfViewer, { recursive: true });
  writeFileSync(join(pdfViewer, 'DrawingThread.java'), drawingThread);
  writeFileSync(pdfView, source.replace(place, `${recycle}\n${place}`));
}

/** The Android project is built from the package's own source, so that is what changes. */
module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      patch(join(mod.modRequest.projectRoot, 'node_modules/react-native-pdf/android/src/main/java'));
      return mod;
    },
  ]);

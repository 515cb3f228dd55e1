import { defineConfig } from 'vite'

/** Those that every start of a journey passes. They come with the shell, and all others after it. */
const firstPages = [
  'corvane/landing/landing/CorvaneLandingPage',
  'qmt/privateIdpLanding/QmtPrivateIdpLandingPage',
  'vosk/entry/link/VoskEntryPage',
  'vosk/entry/terms/VoskTermsPage',
  'vosk/entry/landing/VoskLandingPage',
]

export default defineConfig({
  plugins: [
    {
      name: 'draw-once',
      // The first thing that is drawn is a page, and not a blank screen before it.
      transformIndexHtml: {
        order: 'post',
        handler: (html) => html.replace('type="module"', 'type="module" blocking="render"'),
      },
    },
  ],
  // The host decides where the bundle lies.
  base: './',
  build: {
    target: 'chrome120',
    // The files lie on the phone, and need no early call.
    modulePreload: false,
    rolldownOptions: {
      output: {
        codeSplitting: {
          groups: [
            // One file with all that they stand on: one after another, small files cost more than their content.
            {
              name: 'start',
              test: new RegExp(`/src/(shell/main|${firstPages.join('|')})\\.tsx$`),
            },
          ],
        },
      },
    },
  },
})

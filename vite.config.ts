import { defineConfig, type Plugin } from 'vite'

/**
 * Where a customer arrives, with all that it stands on in one file: one after another, small files cost more than
 * their content. All other pages are loaded at their first visit.
 */
const arrivals = {
  // The shell brings the statement journey's landing along, which has little of its own.
  start: ['shell/main', 'qmt/privateIdpLanding/QmtPrivateIdpLandingPage'],
  lending: ['corvane/landing/landing/CorvaneLandingPage'],
  homeLoan: [
    'vosk/entry/link/VoskEntryPage',
    'vosk/entry/terms/VoskTermsPage',
    'vosk/entry/landing/VoskLandingPage',
  ],
}

/** The browser reads these files as a whole beside the page's own work, and not function by function in its midst. */
function readAtOnce(): Plugin {
  return {
    name: 'read-at-once',
    generateBundle: {
      order: 'post',
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type !== 'chunk' || !(file.name in arrivals)) continue
          file.code = `//# allFunctionsCalledOnLoad\n${file.code}`
        }
      },
    },
  }
}

export default defineConfig({
  plugins: [readAtOnce()],
  // The host decides where the bundle lies.
  base: './',
  build: {
    target: 'chrome120',
    // The files lie on the phone, and need no early call.
    modulePreload: false,
    rolldownOptions: {
      output: {
        codeSplitting: {
          groups: Object.entries(arrivals).map(([name, pages]) => ({
            name,
            test: new RegExp(`/src/(${pages.join('|')})\\.tsx$`),
          })),
        },
      },
    },
  },
})

// A fresh clone has Node.js and little else. This brings what is missing, so it uses no package.
import { execSync } from 'node:child_process'
import { existsSync, statSync } from 'node:fs'
import { findChromium } from './findChromium.js'

const run = (command) => execSync(command, { stdio: 'inherit' })
const changed = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0)

if (changed('package-lock.json') > changed('node_modules/.package-lock.json'))
  run('npm ci --loglevel=error')

if (process.argv[2] === 'browser' && !findChromium()) {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) {
    console.error('The tests need Chromium: install it, or name it in the variable CHROMIUM.')
    process.exit(1)
  }
  run('apt-get update -qq && apt-get install -y -qq chromium')
}

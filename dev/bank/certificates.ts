import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { generate } from 'selfsigned'

interface Identity {
  key: string
  cert: string
}

async function makeAuthority(name: string): Promise<Identity> {
  const made = await generate([{ name: 'commonName', value: name }], {
    keyType: 'ec',
    algorithm: 'sha256',
    notAfterDate: inTenYears(),
    extensions: [
      { name: 'basicConstraints', cA: true, critical: true },
      { name: 'keyUsage', keyCertSign: true, critical: true },
    ],
  })
  return { key: made.private, cert: made.cert }
}

async function makeServer(ca: Identity): Promise<Identity> {
  const made = await generate([{ name: 'commonName', value: '127.0.0.1' }], {
    keyType: 'ec',
    algorithm: 'sha256',
    notAfterDate: inTenYears(),
    extensions: [{ name: 'subjectAltName', altNames: [{ type: 7, ip: '127.0.0.1' }] }],
    ca,
  })
  return { key: made.private, cert: made.cert }
}

function inTenYears() {
  return new Date(Date.now() + 3650 * 86_400_000)
}

/** The authority behind the stand-in bank, made at the first start and kept in a folder that is never committed. */
export async function loadCertificates(folder: string) {
  const file = `${folder}/certificates.json`
  if (!existsSync(file)) {
    const authority = await makeAuthority('Stand-in bank')
    const server = await makeServer(authority)
    const impostor = await makeServer(await makeAuthority('Somebody else'))
    mkdirSync(folder, { recursive: true })
    writeFileSync(file, JSON.stringify({ authority: authority.cert, server, impostor }))
  }
  return JSON.parse(readFileSync(file, 'utf8')) as {
    /** Whoever trusts the bank trusts this. */
    authority: string
    server: Identity
    /** A server that claims to be the bank. */
    impostor: Identity
  }
}

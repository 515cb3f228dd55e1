/** An address that paths are joined to as it stands; only a server's bare name needs its slash. */
export function serverAddress(address: string) {
  return /^\w+:\/\/[^/]+$/.test(address) ? `${address}/` : address
}

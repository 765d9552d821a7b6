const PRIVATE_HOSTS = [
  /^localhost$|\.localhost$|\.local$/,
  // Names without a dot exist only in the local network.
  /^[a-z0-9-]+$/,
  /^(127|10)(\.\d+){3}$/,
  /^192\.168(\.\d+){2}$/,
  /^169\.254(\.\d+){2}$/,
  /^172\.(1[6-9]|2\d|3[01])(\.\d+){2}$/,
  /^\[(::1|f[cd][0-9a-f]{2}:.*|fe80:.*)\]$/,
];

/** The user's token travels only encrypted, or unencrypted to this machine or the local network. */
export function isTrustedAddress(address: string) {
  try {
    const { protocol, hostname } = new URL(address);
    return (
      protocol === 'https:' || (protocol === 'http:' && PRIVATE_HOSTS.some((host) => host.test(hostname)))
    );
  } catch {
    return false;
  }
}

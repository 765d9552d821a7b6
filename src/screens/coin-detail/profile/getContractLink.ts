/** The page of a contract at its platform's explorer. */
export function getContractLink(explorerUrl: string | undefined, address: string | undefined) {
  if (!explorerUrl || !address) return undefined;
  return explorerUrl + (explorerUrl.endsWith('/') ? '' : '/') + address;
}

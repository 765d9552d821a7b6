import { getContractLink } from './getContractLink';
import { getMetamaskParams } from './walletChains';

test('a contract is found at its explorer, whether that ends with a slash or not', () => {
  const links = ['https://scan.example/token', 'https://scan.example/token/'].map((explorer) =>
    getContractLink(explorer, '0xabc'),
  );
  expect(links).toEqual(Array(2).fill('https://scan.example/token/0xabc'));
  expect([getContractLink(undefined, '0xabc'), getContractLink('https://scan.example', undefined)]).toEqual([
    undefined,
    undefined,
  ]);
});

test('the wallet is asked for the chains that it knows', () => {
  expect(getMetamaskParams('ethereum', undefined)?.params).toEqual([{ chainId: '0x1' }]);
  expect(getMetamaskParams('celo', 'https://scan.example')).toMatchObject({
    method: 'wallet_addEthereumChain',
    params: [{ chainId: '0xa4ec', blockExplorerUrls: ['https://scan.example'] }],
  });
  expect(['arbitrum', 'solana', undefined].map((key) => getMetamaskParams(key, ''))).toEqual(Array(3));
});

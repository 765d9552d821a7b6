/** The platforms of contracts, by the keys that the service gives them. */
export const Platforms = {
  ALGORAND: 'algorand',
  ARBITRUM: 'arbitrum',
  AURORA: 'aurora-evm',
  AVALANCHE: 'avalanche',
  BNB: 'bnb',
  CELO: 'celo',
  CRONOS: 'crypto-com-cro',
  ELROND: 'elrond-gold',
  ETHEREUM: 'ethereum',
  FANTOM: 'fantom',
  FUSION: 'fusion',
  GLIMMER: 'glimmer',
  GOCHAIN: 'gochain',
  HARMONY: 'harmony',
  HUOBI: 'huobi-token',
  IOTEX: 'iotex',
  KARDIACHAIN: 'kardiachain',
  KLAYTH: 'klaytn',
  METIS: 'metisdao',
  MOONRIVER: 'moonriver',
  OKEXCHAIN: 'okexchain',
  OMNI: 'omni',
  POLYGON: 'matic-network',
  SOLANA: 'solana',
  SONGBIRD: 'songbird',
  TERRA: 'luna',
  TOMOCHAIN: 'tomochain',
  TRON: 'tron',
  WANCHAIN: 'wanchain',
  XDAI: 'xdaistable',
} as const;

type Chain = [chainId: string, chainName: string, symbol: string, rpcUrl: string];

/** The chains that can be added to the wallet. */
const chains = new Map<string, Chain>([
  [Platforms.POLYGON, ['0x89', 'Polygon Mainnet', 'MATIC', 'https://polygon-rpc.com']],
  [Platforms.BNB, ['0x38', 'Binance Smart Chain Mainnet', 'BNB', 'https://bsc-dataseed.bnbchain.org']],
  [Platforms.AVALANCHE, ['0xa86a', 'Avalanche Mainnet', 'AVAX', 'https://api.avax.network/ext/bc/C/rpc']],
  [Platforms.AURORA, ['0x4E454152', 'Aurora Mainnet', 'ETH', 'https://mainnet.aurora.dev']],
  [Platforms.CELO, ['0xa4ec', 'Celo Mainnet', 'CELO', 'https://forno.celo.org']],
  [Platforms.FANTOM, ['0xfa', 'Fantom Opera', 'FTM', 'https://rpcapi.fantom.network']],
  [Platforms.FUSION, ['0x7f93', 'Fusion Mainnet', 'FSN', 'https://mainnet.fusionnetwork.io']],
  [Platforms.GLIMMER, ['0x504', 'Moonbeam', 'GLMR', 'https://rpc.api.moonbeam.network']],
  [Platforms.GOCHAIN, ['0x3c', 'GoChain', 'GO', 'https://rpc.gochain.io']],
  [Platforms.HARMONY, ['0x63564c40', 'Harmony Mainnet Shard 0', 'ONE', 'https://api.harmony.one']],
  [Platforms.HUOBI, ['0x80', 'Huobi ECO Chain Mainnet', 'HT', 'https://http-mainnet.hecochain.com']],
  [Platforms.IOTEX, ['0x1251', 'IoTeX Network Mainnet', 'IOTX', 'https://babel-api.mainnet.iotex.io']],
  [Platforms.KARDIACHAIN, ['0x18', 'KardiaChain Mainnet', 'KAI', 'https://rpc.kardiachain.io']],
  [Platforms.KLAYTH, ['0x2019', 'Klaytn Mainnet Cypress', 'KLAY', 'https://public-en.node.kaia.io']],
  [Platforms.METIS, ['0x440', 'Metis Andromeda Mainnet', 'METIS', 'https://andromeda.metis.io']],
  [Platforms.MOONRIVER, ['0x505', 'Moonriver', 'MOVR', 'https://rpc.api.moonriver.moonbeam.network']],
  [Platforms.OKEXCHAIN, ['0x42', 'OKExChain Mainnet', 'OKT', 'https://exchainrpc.okex.org']],
  [
    Platforms.SONGBIRD,
    ['0x13', 'Songbird Canary-Network', 'SGB', 'https://songbird-api.flare.network/ext/C/rpc'],
  ],
  [Platforms.TOMOCHAIN, ['0x58', 'TomoChain', 'TOMO', 'https://rpc.tomochain.com']],
  [Platforms.WANCHAIN, ['0x378', 'Wanchain', 'WAN', 'https://gwan-ssl.wandevs.org:56891']],
  [Platforms.XDAI, ['0x64', 'Gnosis', 'xDAI', 'https://rpc.gnosischain.com']],
]);

/** What asks the wallet for a platform's chain; none where the wallet doesn't know the platform. */
export function getMetamaskParams(platformKey: string | undefined, explorerUrl: string | undefined) {
  if (platformKey === Platforms.ETHEREUM)
    return { method: 'wallet_switchEthereumChain', params: [{ chainId: '0x1' }] };

  const chain = chains.get(platformKey ?? '');
  if (!chain) return undefined;
  const [chainId, chainName, symbol, rpcUrl] = chain;
  return {
    method: 'wallet_addEthereumChain',
    params: [
      {
        chainId,
        chainName,
        nativeCurrency: { name: chainName, symbol, decimals: 18 },
        rpcUrls: [rpcUrl],
        blockExplorerUrls: explorerUrl ? [explorerUrl] : undefined,
      },
    ],
  };
}

export interface Holding {
  key: string;
  symbol?: string;
  name?: string;
  icon?: string | null;
  /** Of one unit, in US dollars; whoever has values or shares already gives them as quantities at a price of 1. */
  price?: number | null;
  quantity?: number | null;
}

export interface AllocationPart {
  key: string;
  symbol?: string;
  name?: string;
  icon?: string | null;
  /** Of the whole, not rounded. */
  percent: number;
  quantityUSD: number;
}

interface AllocationQuestion {
  data: readonly Holding[];
  /** How many of the largest parts get a slice of their own. */
  maxMainAssets?: number;
}

/** Splits a whole into its largest parts and the rest; nothing when there is no whole. */
export function calcCoinsAllocation({ data, maxMainAssets = 5 }: AllocationQuestion) {
  if (!data.length) return undefined;

  const parts = data.flatMap(({ key, symbol, name, icon, price, quantity }) =>
    price && quantity ? [{ key, symbol, name, icon, quantityUSD: price * quantity }] : [],
  );
  const total = sum(parts.map(({ quantityUSD }) => quantityUSD));
  const sorted: AllocationPart[] = parts
    // Debts can outweigh everything else, and no share of such a whole makes sense.
    .map((part) => ({ ...part, percent: total > 0 ? (part.quantityUSD / total) * 100 : 0 }))
    .sort((one, other) => other.percent - one.percent);

  const main = sorted.slice(0, maxMainAssets);
  const others = sorted.slice(maxMainAssets);
  const totalPercent = sum(others.map(({ percent }) => percent));

  return {
    mainAssets: { data: main },
    otherAssets: {
      data: others,
      totalPercent,
      totalUSD: sum(others.map(({ quantityUSD }) => quantityUSD)),
    },
    chartData: others.length
      ? [...main, { key: 'Others', symbol: 'Others', name: 'Others', percent: totalPercent }]
      : main,
  };
}

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

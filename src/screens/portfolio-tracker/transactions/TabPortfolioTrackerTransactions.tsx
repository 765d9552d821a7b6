export const TabPortfolioTrackerTransactions = () => null;

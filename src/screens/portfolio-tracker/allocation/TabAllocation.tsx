export const TabAllocation = () => null;

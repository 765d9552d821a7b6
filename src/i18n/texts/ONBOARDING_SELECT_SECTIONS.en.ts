export const ONBOARDING_SELECT_SECTIONS = {
  back: 'Back',
  skip: 'Skip',
  title: 'Choose what you want to track',
  text: 'We will highlight the most important sections and insights for you.',
  next: 'Next',
  sections: {
    drop_hunting: { title: 'Drop Hunting', text: 'Find current drops, quests, and pre-listing campaigns' },
    funding_rounds: {
      title: 'Funding Rounds',
      text: 'See where funds are investing: rounds, valuations, and top-tier investors',
    },
    token_unlocks: { title: 'Token Unlocks', text: 'Track the token unlock calendar' },
    token_sales: {
      title: 'Token Sales & Launchpads',
      text: 'Track new token sales and launch results on top platforms',
    },
    funds: { title: 'Funds', text: 'Find key data about popular VC funds and investor portfolios' },
  },
};

export const ONBOARDING_WELCOME = {
  skip: 'Skip',
  or_continue_with: 'Continue with',
  or: 'Or',
  continue_with_email: 'Continue with Email',
  terms_of_service_label: 'By continuing, you agree to our',
  terms_of_service: 'Terms of Service',
  carousel: {
    slide1: {
      title: 'Ovalix – Analytics Ecosystem',
      text: 'Access Funding Rounds, VC Portfolios, Token Unlocks, Token Sales, Drop Hunting in one place',
    },
    slide2: { title: 'Ovalix – Analytics Ecosystem', text: 'Save your Watchlist, Portfolio, and Alerts' },
    slide3: {
      title: 'Ovalix – Analytics Ecosystem',
      text: 'Personalized recommendations and market insights',
    },
  },
};

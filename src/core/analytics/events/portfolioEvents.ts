import { defineEvents, first, second, withFirst } from '../eventTemplate';

const portfolio = { app_element: 'portfolio' };

const plain = (event: string | ReturnType<typeof withFirst>) => ({ event, params: portfolio });
const typed = (event: string) => ({ event, params: { ...portfolio, app_type: first } });
const labelled = (event: string) => ({
  event,
  params: { ...portfolio, app_type: first, entity_label: second },
});

export const portfolioEvents = defineEvents({
  PORTFOLIO_CREATE_FIRST_CLICK: typed('Add_portfolio_first'),
  PORTFOLIO_CREATED_FIRST: typed('Created_portfolio'),
  PORTFOLIO_CREATED: typed('Created_portfolio_after'),
  PORTFOLIO_DELETE: labelled('Dell_portfolio'),
  PORTFOLIO_TABS_CHANGED: labelled('Tab_portfolio'),

  PORTFOLIO_TRACKER_FETCH_BALANCE: labelled('fetch_portf_tr_balance'),
  PORTFOLIO_TRACKER_OPEN_SCREEN_ADD_PORTFOLIO: typed('Add_portfolio'),
  PORTFOLIO_TRACKER_OPEN_SCREEN_WALLET_MANAGEMENT: typed('Wallet_Manager'),
  PORTFOLIO_TRACKER_OPEN_SCREEN_ADD_WALLET: typed('Add_Wallet'),
  PORTFOLIO_TRACKER_ADD_WALLET_SUCCESS: typed('Connect_Wallet'),
  PORTFOLIO_TRACKER_SETTINGS_SELECT_NETWORK: typed('Select_Network'),

  PORTFOLIO_MANUAL_ADD_TRANSACTION_CLICK: typed('Add_transaction'),
  PORTFOLIO_MANUAL_TRANSACTION_ACTION_DATE_CLICK: plain('Edit_date'),
  PORTFOLIO_MANUAL_TRANSACTION_ACTION_INPUT_PRICE_HEADER_CLICK: plain(withFirst('Click_')),
  PORTFOLIO_MANUAL_TRANSACTION_ACTION_FEE_CURRENCY_CHANGE: typed('Add_fee'),
  PORTFOLIO_MANUAL_TRANSACTION_ACTION_TAB_CHANGE: plain(withFirst('Click_')),
  PORTFOLIO_MANUAL_TRANSACTION_CREATED: typed('Created_transaction'),
});

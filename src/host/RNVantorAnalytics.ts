// The page and click analytics of the merchant's and the retailer's host. The host's methods take many arguments in a
// row; these functions take a record instead.
import {NativeModules} from 'react-native';

const PLATFORM = 'android';

/** Makes a function that passes a record's values to a host method in this `order`. `fixed` adds or replaces some. */
const method =
  <const Name extends string>(
    name: string,
    order: Name[],
    fixed = (_: Partial<Record<Name, unknown>>) => ({}),
  ) =>
  (values: Partial<Record<Name, unknown>> = {}): void => {
    const all = {...values, ...fixed(values)};
    NativeModules.RNVantorAnalytics[name](...order.map(argument => all[argument]));
  };

const page = [
  'pnameAnd',
  'feedAB',
  'section1',
  'section2',
  'feedUserType',
  'metaData',
  'secondaryNumber',
] as const;

const event = [
  'ModuleName',
  'ScreenName',
  'EventType',
  'EventViewName',
  'EventDescription',
  'VerticalPosition',
  'HorizontalPosition',
  'ContentSource',
  'Category',
  'Subcategory',
  'CardType',
] as const;

const content = ['Heading', 'ContentLanguage', 'ContentGenre'] as const;

const eventDefaults = (values: {VerticalPosition?: unknown; HorizontalPosition?: unknown}) => ({
  VerticalPosition: String(values.VerticalPosition ?? ''),
  HorizontalPosition: String(values.HorizontalPosition ?? ''),
  platform: PLATFORM,
});

export const pageLoadAnalytics = method('onLoad', [...page]);

export const fabPageLoadAnalytics = method('onPageLoad', [...page, 'isAddSectionName']);

export const clickAnalytics = method('onClick', [
  'action',
  'linkName',
  'linkPageNameAnd',
  'metaData',
  'adtechChannelId',
  'audience',
  'secondaryNumber',
]);

export const pageLoadAnalyticsSendEvent = method(
  'onLoadSendEvent',
  [...event, 'platform', 'PageName', ...content],
  eventDefaults,
);

export const clickAnalyticsSendEvent = method(
  'onClickSendEvent',
  [
    'action',
    ...event,
    'AudienceGroup',
    'AdTechChannelID',
    'platform',
    'SecondaryNumber',
    'CampaignId',
    'LinkName',
    ...content,
    'Source',
    'OfferId',
  ],
  ({action, AudienceGroup, AdTechChannelID, Source, OfferId, ...values}) => ({
    ...eventDefaults(values),
    action: action ?? '',
    AudienceGroup: AudienceGroup ?? '',
    AdTechChannelID: AdTechChannelID ?? '',
    Source: Source ?? '',
    OfferId: OfferId ?? '',
  }),
);

export const trackFirebaseScreen = method('firebaseScreenView', ['screenName', 'className']);

export const trackApxorEvent = method('trackApxor', ['metaMap']);

export const appendAnalyticsSeparator = (...values: unknown[]) => values.map(String).join('|');

export const trimForAnalytics = (text?: string) => text?.slice(0, 120) ?? '';

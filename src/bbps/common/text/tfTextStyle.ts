// The named text styles of bill payment: those of both editions, and what each edition adds or changes.
import type {TextStyle} from 'react-native';
import {scaleSize, WINDOW_WIDTH} from '@/shared/ui/scaling';
import {Colors, Typography} from '../shell/tokens';

export type TextPresets = Record<string, TextStyle | undefined>;

const {FONT_FAMILY_REGULAR, FONT_FAMILY_SEMI_BOLD, FONT_FAMILY_BOLD, FONT_FAMILY_ITALIC} = Typography;

const face = (fontFamily: string, fontSize: number, color = Colors.COLOR_393939): TextStyle => ({
  fontFamily,
  fontSize,
  color,
});

const title = face(FONT_FAMILY_BOLD, 16);
const label = face(FONT_FAMILY_SEMI_BOLD, 14);
const body = face(FONT_FAMILY_REGULAR, 14);
const note = face(FONT_FAMILY_REGULAR, 12, Colors.COLOR_696969);
const action = face(FONT_FAMILY_BOLD, 14, Colors.COLOR_027bfc);
const italic = face(FONT_FAMILY_ITALIC, 14);
const tile: TextStyle = {textAlign: 'center', lineHeight: scaleSize(18)};
const subHeading: TextStyle = {
  ...face(FONT_FAMILY_REGULAR, 10),
  textAlign: 'left',
  lineHeight: scaleSize(16),
};

/** Adds each row's style to the presets that the row names. */
function withStyles(base: TextPresets, rows: [names: string, style: TextStyle][]): TextPresets {
  const presets = {...base};
  for (const [names, style] of rows) {
    for (const name of names.trim().split(/\s+/)) presets[name] = {...presets[name], ...style};
  }
  return presets;
}

const common = withStyles({}, [
  [
    `headingSmall ctaHeader claimTitle bannerTextTitle headerTextTitle offersItemTitleText movieTitle livetvTitle
    initialQueryTextTitle initialQueryTextTitlePadded portTitleText networkErrorText modalOverlayTitle
    planTitleLabel extraBenefitsViewPlanTitle bottomBarTextTitleVideoBigTile`,
    title,
  ],
  [
    `bottomBarTextTitleVideoSmallTile bottomBarTextTitle payBillCardTitle valueText portPlanText mnpEnterAddressText
    mnpAddedAddressTitle transactionStatusText transactionFailureStatusText srSelectBillingAddressTextTitle
    srSubmitRequestLabel modalOverlayItemSelected plansDataLabel plansLabel plansBuyLabel`,
    label,
  ],
  [
    `initialQueryListItemText menuPopText serverResponseChatTextWithoutBorder messageText messageTextWrap
    tellMeJokeText networkErrorDescription dthChannelListSubItem noResultText srSelectAddressText
    srSelectBillingAddressText modalOverlayItemUnSelected footerListText initialQueryListText planBenefitsText
    planBenefitsDataText`,
    body,
  ],
  [
    `bottomBarTextSubTitle metaInfoCardTileText claimSubtitle headerTextSubTitle offersItemDescriptionText timeText
    dateText movieSubtitle movieUnlockSubtitle livetvSubtitle mnpEnterAddressTime mnpEnterAddressSubTitle
    mnpAddedAddressSubTitle modalOverlaySubTitle srSelectBillingAddressTextSubTitle`,
    note,
  ],
  ['ctaTitle offersClaimText viewMoreText initialQueryCTAListItemText changeAccountText plansBuy', action],
  ['messageTextItalic footerSTText', italic],
  ['secondsCountText slideToCancelText', {textAlign: 'center'}],
  ['portPlanLabelText extraLableText', {fontFamily: FONT_FAMILY_REGULAR, fontSize: 12}],
  ['planSubTitle', face(FONT_FAMILY_REGULAR, 14, '#333333')],
  ['quickActionCardTitleN', {...face(FONT_FAMILY_SEMI_BOLD, 12), ...tile, width: scaleSize(76)}],
  [
    'quickActionCardTitle',
    {...face(FONT_FAMILY_BOLD, 12, Colors.COLOR_696969), ...tile, width: scaleSize(74)},
  ],
  ['railHeading', {...face(FONT_FAMILY_BOLD, 14), textAlign: 'left', lineHeight: scaleSize(20)}],
  ['subHeading subHeadingBold', subHeading],
  ['subHeadingBold', {fontFamily: FONT_FAMILY_BOLD}],
  [
    'serverResponseChatText',
    {
      ...face(FONT_FAMILY_SEMI_BOLD, 16),
      maxWidth: '80%',
      textAlign: 'left',
      padding: scaleSize(10),
      marginVertical: scaleSize(8),
      backgroundColor: Colors.WHITE,
      shadowColor: Colors.BLACK,
      shadowOffset: {width: 0, height: 1},
      borderColor: '#E1E1E1',
      borderWidth: scaleSize(1.5),
      borderRadius: scaleSize(10),
      borderTopLeftRadius: 0,
    },
  ],
]);

export const retailerTextStyle = withStyles(common, [
  [
    `rechargePlanTitle arpDetailsTitle confirmPlanPostpaidTitle planComparisonTitle mainComparisonTitle
    changePlanTitle agentChatLoadingTitle agentChatTitleBold channelPageTitle channelAddedSuccess`,
    title,
  ],
  [
    `crossButton siNumberTitle agentChatConnectionTitle planSelectionTypeTitle agentChatTitle agentChatSubTitleBold
    confirmPlanPostpaidDataLabel tagText greenTag channelType channelTitle DTHConnection summaryType
    activeSelection newSelection newSelectionRight`,
    label,
  ],
  [
    `leapMessage conversationResolvedText conversationNoResultText couponsSuccessDescription channelAdded
    plansDescriptionLabel`,
    body,
  ],
  [
    `arpDetailsSubTitleStrike arpDetailsSubTitle arpDetailsSubTitleSave confirmPlanPostpaidSubTitle
    planComparisonSubTitle changePlanSubTitle agentChatLoadingSubTitle agentChatSubTitle couponExpiry channelDef
    channelDesc summarySelectionDesc`,
    note,
  ],
  ['conversationResolvedAction', action],
  ['arpDetailsSubTitleStrike', {textDecorationLine: 'line-through'}],
  [
    'errorMsg',
    {...body, color: Colors.VANTOR_RED, width: 0.85 * WINDOW_WIDTH, paddingHorizontal: scaleSize(8)},
  ],
  ['subHeadingBold', {marginRight: scaleSize(4)}],
  ['headerTextTitle', {marginLeft: scaleSize(24)}],
  ['dateText', {marginLeft: scaleSize(2)}],
  ['messageTextItalic footerSTText', {fontStyle: 'italic'}],
  ['footerListText initialQueryListText', {fontFamily: FONT_FAMILY_SEMI_BOLD}],
]);

export const merchantTextStyle = withStyles(common, [
  ['planSubTitle', {color: '#555555', fontFamily: FONT_FAMILY_BOLD, marginLeft: scaleSize(10)}],
  [
    `mnpEnterAddressText mnpAddedAddressTitle tellMeJokeText srSelectBillingAddressTextTitle changeAccountText
    footerSTText`,
    {lineHeight: 20},
  ],
  [
    `mnpAddedAddressSubTitle srSelectAddressText srSelectBillingAddressText srSelectBillingAddressTextSubTitle
    srSubmitRequestLabel`,
    {lineHeight: 18},
  ],
  ['mnpEnterAddressTime mnpEnterAddressSubTitle modalOverlaySubTitle', {lineHeight: 16}],
  ['transactionStatusText transactionFailureStatusText', {lineHeight: scaleSize(18)}],
]);

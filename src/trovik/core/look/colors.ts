// The colours of the field-force app. A name like `color_292C31` contains the colour's value.

const byValue = <Digits extends string>(...digits: Digits[]) =>
  Object.fromEntries(digits.map(value => [`color_${value}`, `#${value}`])) as {
    [Value in Digits as `color_${Value}`]: `#${Value}`;
  };

export const COLORS = {
  white: '#fff',
  black: '#000',
  transparent: 'transparent',
  blue: '#01A3FF',
  lightBlue: '#D6EEFF',
  darkblue: '#0B4A8F',
  darkBlue: '#013165',
  /** Below target, errors. */
  red: '#ED1C24',
  darkRed: '#B22020',
  defaultRed: '#D73737',
  /** Above target, success. */
  green: '#1BC167',
  defaultGreen: '#10A848',
  cardGreen: '#D1EFDC',
  yellow: '#FFCD38',
  lightYellow: '#FFEECE',
  darkYellow: '#AD7305',
  pink: '#FFD2E4',
  grey: '#707070',
  gray: '#808080',
  gray14: '#242424',
  gray84: '#D6D6D6',
  grey80: '#CCCCCC',
  grey89: '#E3E3E3',
  greyish: '#C6C2CF',
  defaultGrey: '#BEBEBE',
  darkGrey: '#7C7C7C',
  lightestGrey: '#F6F6F6',
  disabled_color: '#EFF0F4',
  disabletextcolor: '#696B6F',
  disabledBorder: '#D0D5D9',
  buttonBackground: '#EFF0F4',
  headerBackground: '#43425D',
  statusBar_Color: '#404040',
  activeTabColor: '#3B86FF',
  screenBackground: '#F0F1FF',
  disclaimerBackground: '#282828',
  blurColor: '#FFFFFFCC',

  color_blue: '#075EE8',
  color_light_blue: '#E7E8FF',
  color_black: '#000',
  color_dark_transparent_black: '#000000CC',
  color_transparent_black: '#00000080',
  color_light_transparent_black: '#00000033',
  color_transparent_white: '#FFFFFF80',
  color_lightGray: '#D3D3D3',
  color_whisper_gray: '#EAEAEA',
  color_charcoal_gray: '#393939',

  ...byValue('292C31', '393939', '5D5B5B', '87888A', 'C4C4C4', 'F2F3F7', 'E0E0E0', '007AFF', 'A0A0A0'),
  ...byValue('67B044', 'D73737', 'B5FFF0', '3E4146', 'F6F6F6', 'D4D5D6', '888', '696B6F', 'EAEAEA', '027BFC'),
  ...byValue('DADFE7', 'D3D3D3', 'FFFFFF', '075EE8', '141414', 'A58FFF', '10A848', '333', '999', 'BEBEBE'),
  ...byValue('E7E8FF', '656567', 'A0A2A4', 'D9D9D9', '0000ff', 'FFEEEE', 'EDFBF2', 'F7F7F7', '292C4F'),
  ...byValue('EAEAEAB2', '12853D', 'D1EFDC', 'AD7305', 'FFEECE', '0B0B0B', '767676', '616569', 'D0D5D9'),
  ...byValue('15161A', '916C2C', '353535', 'ACACAC', 'FFCECE80', 'FFAAAA', 'ED1C244D', '013165', '18AF50'),
  ...byValue('D1EFDC80', 'A3DFB9', 'FF8FF4', '94C5F2', 'FFDF83', 'ECEDFF', 'BFC0C1', 'F8F8FF', 'F3F4F7'),
  ...byValue('E3E5FF', 'F8F8FF66', 'FF7A7A33', 'f9f9f9', 'ffcd38', '666', '444', '7B8BA3', 'CDD0F5'),
  ...byValue('F4F5FF', 'B22020', '0A49F6', 'FFA500', 'E6FDF0', 'D2D5F6'),
};

import type { TextStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { appMetrics, dense } from '@/platform/appMetrics';

const base = (low: number, high: number, color?: string): TextStyle => ({
  fontSize: dense(low, high),
  ...(color && { color }),
});
const regular = (text: TextStyle): TextStyle => ({ ...text, fontFamily: 'Lato-Regular' });
const bold = (text: TextStyle): TextStyle => ({ ...text, fontFamily: 'Lato-Bold' });

const usualTopInset = appMetrics.isHasNotch ? 44 : appMetrics.isIos ? 20 : 0;

/** The type scale. Its colours are the same in both schemes: a style without one leaves the colour to `Text`. */
const common = {
  textTitle: base(23, 25),
  textTitleGrey: base(23, 25, '#888888'),
  textTitleWhite: base(23, 25, '#ffffff'),
  textHeadline: base(18, 20),
  textHeadlineWhite: base(18, 20, '#ffffff'),
  textHeadlineBlue: base(18, 20, '#143e8c'),
  textHeader: base(14, 16, '#292929'),
  textHeaderWhite: base(14, 16, '#ffffff'),
  textHeading: base(13, 14),
  textHeadingColorless: base(13, 14),
  textHeadingGrey: base(13, 14, '#888888'),
  textHeadingWhite: base(13, 14, '#ffffff'),
  textHeadingBlue: base(13, 14, '#143e8c'),
  textHeadingOrange: base(13, 14, '#FF6600'),
  textDesc: base(11, 12),
  textDescBlue: base(11, 12, '#143e8c'),
  textDescGrey: base(11, 12, '#888888'),
  textDescWhite: base(11, 12, '#ffffff'),
  textLinkBlue: base(11, 12, '#EE7202'),
  textDescOrange: base(13, 12, '#EE7202'),
  textDescOrange2: base(14, 13, '#EE7202'),
  textSmallDescBlack: base(9, 10, '#000000'),
  textSmallDescWhite: base(10, 11, '#ffffff'),
  textSmallDescOrange: base(10, 11, '#EE7202'),
  textSmallDescGrey: base(10, 11, '#888888'),
  textRefNoGrey: base(9, 10, '#888888'),
  textRefNoRed: base(9, 10, '#FF0000'),
  clickableText: base(11, 12, '#FF6600'),
  clickableTextHeading: base(12, 14, '#FF6600'),
  underlineText: regular(base(11, 12, '#F07200')),
  /** For what is drawn under the status bar, outside a `Container`. */
  paddingTop: { paddingTop: initialWindowMetrics?.insets.top ?? usualTopInset },
};

/** The type scale in its two weights. */
export const commonStyles = {
  titleBold: bold(common.textTitle),
  titleReg: regular(common.textTitle),
  titleRegWhite: regular(common.textTitleWhite),
  headlineBold: bold(common.textHeadline),
  headlineBoldWhite: bold(common.textHeadlineWhite),
  headlineReg: regular(common.textHeadline),
  headlineRegWhite: regular(common.textHeadlineWhite),
  headlineRegBlue: regular(common.textHeadlineBlue),
  headerBold: bold(common.textHeader),
  headerBoldWhite: bold(common.textHeaderWhite),
  headerRegWhite: regular(common.textHeaderWhite),
  headerReg: regular(common.textHeader),
  headingBold: bold(common.textHeading),
  headingBoldGrey: bold(common.textHeadingGrey),
  headingBoldWhite: bold(common.textHeadingWhite),
  headingBoldColorless: bold(common.textHeadingColorless),
  headingReg: regular(common.textHeading),
  headingRegWhite: regular(common.textHeadingWhite),
  headingRegGrey: regular(common.textHeadingGrey),
  headingRegBlue: regular(common.textHeadingBlue),
  headingRegOrange: regular(common.textHeadingOrange),
  descriptionReg: regular(common.textDesc),
  descriptionBold: bold(common.textDesc),
  descriptionRegGrey: regular(common.textDescGrey),
  descriptionBoldGrey: bold(common.textDescGrey),
  descriptionRegBlue: regular(common.textDescBlue),
  descriptionRegWhite: regular(common.textDescWhite),
  descriptionBoldWhite: bold(common.textDescWhite),
  smallDescriptionBlack: regular(common.textSmallDescBlack),
  smallDescriptionWhite: regular(common.textSmallDescWhite),
  smallDescriptionOrange: regular(common.textSmallDescOrange),
  smallDescriptionGrey: regular(common.textSmallDescGrey),
  smallDescriptionWhiteBold: bold(common.textSmallDescWhite),
  descriptionBoldOrange: bold(common.textDescOrange),
  descriptionRegOrange: regular(common.textDescOrange2),
  descriptionRegLightGrey: regular(base(11, 12, '#A8A8A8')),
  descriptionBoldLightGrey: bold(base(11, 12, '#A8A8A8')),
  LinkOrange: regular(common.textLinkBlue),
  referenceNo: regular(common.textRefNoGrey),
  referenceNoRed: regular(common.textRefNoRed),
  textInputLabel: bold(common.textRefNoGrey),
  clickHeading: bold(common.clickableTextHeading),
  clickText: bold(common.clickableText),
};

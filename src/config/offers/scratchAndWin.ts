const assets = '/sites/default/files/page/assets';

const home = { page: `${assets}/documents/dodirad/index-home.html`, landing: 'zelvoHomeMain', event: 'CG23' } as const;
const mobile = {
  page: `${assets}/documents/dodirad/index-mobile.html`,
  landing: 'zelvoMobileMain',
  event: 'CG24',
} as const;

/** The game's files by their paths at the content site, and the sign-up that each of its pages belongs to. */
export const scratchAndWin = {
  script: `${assets}/js/vevedoredez/snw/s.js`,
  home,
  mobile,
  gameOf: (navFrom?: string) => (navFrom === 'ostraHome' ? home : mobile),
};

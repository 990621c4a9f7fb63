const assets = '/sites/default/files/page/assets';

/** By their paths at the older content site. The digest of the script is a setting. */
export const wheelFiles = {
  script: `${assets}/js/stw/spin-the-wheel-apps-v1.js`,
  jQuery: `${assets}/js/common/makeover/jquery-1.10.2.min.js`,
  styleSheets: [
    `${assets}/css/stw/stwStyle.css`,
    `${assets}/css/stw/stwBootstrap.css`,
    `${assets}/css/stw/spinToWinMerdeka.css`,
  ],
  terms: `${assets}/pdf/fibre/TC-zelvo-Online-exclusive-campaign(Q3)%202022.pdf`,
} as const;

const older = (name: string) => ({ host: 'oldDrupalHostname', path: `${assets}/img/stw/${name}` }) as const;
const main = (name: string) => ({ host: 'drupalHostname', path: `${assets}/img/stw/nov/new/${name}` }) as const;

export const wheelPictures = {
  shadow: older('wheel-shadow.png'),
  correct: older('icon-correct.png'),
  button: main('spin.gif'),
  background: main('newspin-bg-1.jpg'),
  title: main('grand-bonanza.png'),
  wheelBackground: main('newspin-bg-2.jpg'),
  base: main('newwheel-base.png'),
  turn: main('newwheel-turn.png'),
  top: main('newwheel-top.png'),
};

/** The sign-ups that claim a prize, in their order, by their paths at the older content site. */
export const wheelLinks = {
  homePlans: { path: '/anytimeanywhere', id: 'view-all-plans', label: 'Get zelvo home plans' },
  home100: {
    path: '/new-register?planId=100Mbps-CONS-HSBB',
    id: 'get-zelvo-home-100',
    label: 'Get zelvo Home 100Mbps',
  },
  smartDevice: { path: '/zelvo-experience', id: 'view-all-plans', label: 'Add on smart device' },
  mobile: { path: '/mobile', id: 'get-zelvo-home-100', label: 'Get zelvo 12 month contract' },
};

export type WheelLink = keyof typeof wheelLinks;

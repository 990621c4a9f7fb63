import dayjs from 'dayjs';

import type { SpecialContentItem } from '@/services/types/offers';
import { formatDate } from '@/utils/dates';
import { pictureOf } from '../core/pictures/pictures';
import type { AtSite } from '../core/sitePages';

/** The newest first. The final is still to be played. */
const videos = [
  { video: 'semi-final', title: 'The semi-final in ten minutes' },
  { video: 'best-rallies', title: 'The longest rallies of the season' },
  { video: '', title: 'The final' },
];

/** The videos of the season. The first has the headings of all. */
export const specialContent = (atSite: AtSite): SpecialContentItem[] =>
  videos.map(({ video, title }, index) => ({
    id: index + 1,
    VideoUrl: Buffer.from(video).toString('base64'),
    VideoDescription: title,
    url: video && atSite(`/embed/${video}`),
    MainHeaderBanner: atSite(pictureOf('sports')),
    StartDate: formatDate(dayjs().subtract(index, 'week')),
    campaignCategory: 'SEASON',
    ...(index === 0 && {
      HeaderUrl: atSite(pictureOf('banner-movies')),
      MainHeaderTitle: 'The best of the season',
      MainHeaderDescription: 'New highlights every week, only for Zelvo customers',
      MainTitle: 'Highlights',
      MiddleTitle: 'Watch again',
      HeaderTitle: 'This season',
    }),
  }));

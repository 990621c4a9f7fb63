import { act } from '@testing-library/react-native';

import { environment } from '@/config/backEnd/api';
import { screens, tabs } from '@/navigation/screens';
import { navigate } from '@/routes/navigate';
import type { RouteName } from '@/routes/params';
import routeParams from '../../e2e/routeParams.json';

export const everyRoute = [...Object.keys(tabs), ...Object.keys(screens)] as RouteName[];

const params = JSON.parse(JSON.stringify(routeParams).replaceAll('ORIGIN', new URL(environment.baseURL).origin));

/** Opens a route with parameters that suit it. */
export const visit = (route: RouteName) => act(async () => navigate(route as 'PdfView', params[route]));

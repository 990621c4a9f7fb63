import { hasList } from '@/services/answers';
import { serviceApi } from '@/services/api/serviceApi';
import { type ListName, lists } from '@/store/addOns/lovAddon';
import { request } from '@/store/request';

const load = (name: ListName, category: 'address' | 'state' | 'street') =>
  request({
    start: lists[name].started,
    send: () => serviceApi.getListOfValue({ category }),
    test: hasList,
    done: ({ response }) => lists[name].success(response.filter(({ value }) => value)),
    failed: lists[name].failed,
    isPublic: true,
  });

export const getPropertyType = load('propertyType', 'address');
export const getStateType = load('stateType', 'state');
export const getstreetType = load('streetType', 'street');

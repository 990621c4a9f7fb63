import { serviceApi } from '@/services/api/serviceApi';
import {
  getListOfPropertyFailed,
  getListOfPropertyStarted,
  getListOfPropertySuccess,
  getListOfStateFailed,
  getListOfStateStarted,
  getListOfStateSuccess,
  getListOfStreetFailed,
  getListOfStreetStarted,
  getListOfStreetSuccess,
} from '@/store/addon/lovAddon';
import { request } from '@/store/request';

export const getPropertyType = request({
  start: getListOfPropertyStarted,
  send: () => serviceApi.getListOfValue({ category: 'address' }),
  done: ({ response }) => getListOfPropertySuccess(response),
  failed: getListOfPropertyFailed,
  isPublic: true,
});

export const getStateType = request({
  start: getListOfStateStarted,
  send: () => serviceApi.getListOfValue({ category: 'state' }),
  done: ({ response }) => getListOfStateSuccess(response),
  failed: getListOfStateFailed,
  isPublic: true,
});

export const getstreetType = request({
  start: getListOfStreetStarted,
  send: () => serviceApi.getListOfValue({ category: 'street' }),
  done: ({ response }) => getListOfStreetSuccess(response),
  failed: getListOfStreetFailed,
  isPublic: true,
});

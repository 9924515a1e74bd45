import {type Store} from '@reduxjs/toolkit';
import {useDispatch, useSelector, useStore} from 'react-redux';

import {type AppDispatch, type RootState} from './RootState';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppStore = useStore.withTypes<Store<RootState>>();

export type ToastType = 'success' | 'warning' | 'error' | 'info';

import { apiService } from '@/services/api/apiService';

export const authService = {
  /** `digits` is the national number; every number is an Indian one. */
  sendOTP: (digits: string) => apiService.sendOTP(`+91${digits}`),
};

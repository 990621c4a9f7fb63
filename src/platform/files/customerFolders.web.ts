/** In a browser the app keeps no files. */
export function deleteCustomerFiles(): void {}

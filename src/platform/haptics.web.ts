export function lightHaptic() {}

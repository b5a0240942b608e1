/*
 * Tells whether now lies strictly between a campaign's two times.
 */
import dayjs from 'dayjs'
import type { Campaign } from '@/core/constants/activities'

export const isUnderWay = ({ beginTime, endTime }: Campaign) => dayjs().isAfter(beginTime) && dayjs().isBefore(endTime)
